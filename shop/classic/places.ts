import type { ClassicOperations } from '../operation';

export const placeOperations: ClassicOperations = {};
