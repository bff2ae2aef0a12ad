import type { PlatformOperations } from '../operation';

export const menus: PlatformOperations = {};
