import type { PersonalizedOption, PlacedPhotos } from '@/base/product';
import { useAppSelector } from '@/store/store';
import { isComplete } from '@/utils/personalisationChecks';
import { filledValues } from '@/utils/pickedFiles';
import { ownEntries } from '../missing';
import { mostOf } from './fields';
import { photosIn } from './uploading';

const NONE: string[] = [];

/** What the shopper has given for a field of the gift on the page, as addresses or texts. */
export const useGiven = ({ fieldName }: PersonalizedOption): string[] => {
  const entry = useAppSelector(({ pdp }) => ownEntries(pdp).find((given) => given.fieldName === fieldName));
  return entry ? filledValues(entry) : NONE;
};

/** The same by places, for a field that takes photos. */
export const usePhotos = (field: PersonalizedOption): PlacedPhotos => {
  const entry = useAppSelector(({ pdp }) =>
    ownEntries(pdp).find(({ fieldName }) => fieldName === field.fieldName),
  );
  return photosIn(field, entry);
};

/** Whether any of the fields takes more than was given. */
export const useHasRoom = (fields: readonly PersonalizedOption[]): boolean =>
  useAppSelector(({ pdp }) =>
    fields.some((field) => {
      const entry = ownEntries(pdp).find(({ fieldName }) => fieldName === field.fieldName);
      return filledValues(entry).length < mostOf(field);
    }),
  );

/** Whether fields of the gift on the page hold all that they need. */
export const useIsComplete = (fields: readonly PersonalizedOption[]): boolean =>
  useAppSelector(({ pdp }) => fields.every((field) => isComplete(field, ownEntries(pdp))));
