import type { ClassicOperations } from '../operation';

export const addressOperations: ClassicOperations = {};
