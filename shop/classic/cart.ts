import type { ClassicOperations } from '../operation';

export const cartOperations: ClassicOperations = {};
