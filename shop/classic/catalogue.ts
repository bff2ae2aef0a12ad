import type { ClassicOperations } from '../operation';

export const catalogueOperations: ClassicOperations = {};
