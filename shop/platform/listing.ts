import type { PlatformOperations } from '../operation';

export const listing: PlatformOperations = {};
