/*
 * Takes texts and files for the fields of the gift on the page and decides whether their page can
 * be left. What is given goes into the store under the gift's id, and leaving is judged from
 * there. An upload under way holds back both another file and the leaving.
 */
import type { PersonalizedOption } from '@/base/product';
import { showNotice } from '@/platform/alert';
import { entriesFor } from '@/store/pdp/personalisation';
import store from '@/store/store';
import { isComplete } from '@/utils/personalisationChecks';
import { isPhoto, mostOf } from './fields';
import { giveFile } from './picking';
import { reportGiven } from './reportGiven';
import { givenFor, isUploading, keep } from './uploading';

const giftId = () => store.getState().pdp.productDetailsMain?.productId ?? '';

/** Whether a film or recording is on its way, which the shopper is told. */
const isBusy = (fields: readonly PersonalizedOption[]): boolean => {
  // Stops at the first busy field, so several uploads give one notice. A file still being prepared
  // on an iPhone counts too.
  const field = fields.find(({ fieldName }) => isUploading(fieldName));
  if (field) showNotice(`Please wait, uploading ${field.contentType?.toLowerCase()}`);
  return field !== undefined;
};

export const keepText = (field: PersonalizedOption, text: string): void => keep(giftId(), field, text);

export const addFile = async (
  fields: readonly PersonalizedOption[],
  field: PersonalizedOption,
): Promise<void> => {
  if (!isBusy(fields)) await giveFile(giftId(), field);
};

/** Whether the page of these fields can be left: everything that the gift needs is there. */
export const onClickEnterOtherDetails = (
  fields: readonly PersonalizedOption[],
): 'busy' | 'missing' | 'done' => {
  // Comes before the check for gaps, as a file on its way may have no entry yet.
  if (isBusy(fields)) return 'busy';
  const { pdp } = store.getState();
  const entries = entriesFor(pdp, giftId());
  if (!fields.every((field) => isComplete(field, entries))) return 'missing';
  // Counted over the whole gift, not just the fields passed in: photo fields taking 1 and 3 give 4
  // places, none give 0.
  const photoFields = pdp.productDetails?.personalizedInfo?.personalizedOptions?.filter(isPhoto) ?? [];
  // Matched letter by letter with the stored field names; without such an entry the model is "".
  const [model = ''] = givenFor(giftId(), { fieldName: 'MoblieModelNo' });
  reportGiven({
    giftId: giftId(),
    price: pdp.productPrice?.price ?? '',
    places: photoFields.reduce((sum, field) => sum + mostOf(field), 0),
    hasTexts: true,
    model,
  });
  return 'done';
};
