import type { ClassicOperations } from '../operation';

export const contentOperations: ClassicOperations = {};
