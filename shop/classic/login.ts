import type { ClassicOperations } from '../operation';

export const loginOperations: ClassicOperations = {};
