import type { ClassicOperations } from '../operation';

export const productOperations: ClassicOperations = {};
