import type { PersonalizedOption } from '@/base/product';

interface PersonalizedImageProps {
  /** One field, or all of a gift that has many. */
  fields: readonly PersonalizedOption[];
}

/** Takes photos, films and recordings for the gift. */
export const PersonalizedImage = (_: PersonalizedImageProps) => null;
