import type { PlatformOperations } from '../operation';

export const reviews: PlatformOperations = {};
