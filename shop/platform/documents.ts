import type { PlatformOperations } from '../operation';

export const documents: PlatformOperations = {};
