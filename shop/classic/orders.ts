import type { ClassicOperations } from '../operation';

export const orderOperations: ClassicOperations = {};
