/*
 * Joins the operation tables into one; for a path in two tables the later wins.
 */
import type { PlatformOperations } from '../operation';
import { documents } from './documents';
import { listing } from './listing';
import { menus } from './menus';
import { reviews } from './reviews';

export const platformOperations: PlatformOperations = { ...documents, ...menus, ...listing, ...reviews };
