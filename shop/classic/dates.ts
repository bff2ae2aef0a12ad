import type { ClassicOperations } from '../operation';

export const dateOperations: ClassicOperations = {};
