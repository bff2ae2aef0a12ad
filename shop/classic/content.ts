/*
 * Serves content documents by id, and single system properties by name. A document is looked up
 * among the fixed ones first, then as a listing banner, and any changes stored for that id are
 * applied before it is sent.
 */
import { bannerHtml } from '../content/banners';
import { withChanges } from '../content/changes';
import { contentDocuments, systemProperties } from '../content/documents';
import { type ClassicOperations, failure, type ShopRequest } from '../operation';

/** The banner above the list of a category has the category in its id. */
const listingBanner = (id: string): string | undefined => {
  // For cs-listing/flowers_0 the category is flowers. An id of another form gives undefined, which
  // listingBanner passes on as not found.
  const category = /^cs-listing\/(.+)_0$/.exec(id)?.[1];
  return category && bannerHtml(category);
};

/**
 * Object.hasOwn keeps an id such as toString from reaching an inherited function, which would then
 * be called as a document.
 */
const findDocument = (id: string, request: ShopRequest): unknown =>
  Object.hasOwn(contentDocuments, id) ? contentDocuments[id]?.(request) : listingBanner(id);

export const contentOperations: ClassicOperations = {
  getJsonFromContentId: (request) => {
    const { ctId = '' } = request.fields;
    const document = withChanges(findDocument(ctId, request), request.visitors.documentChanges[ctId]);
    // Tested after the changes are applied, so the changed result decides whether there is a
    // document.
    if (document === undefined) return failure(404);
    // Text such as banner HTML goes out as it is, since stringifying it would add quotes and
    // escapes.
    return { data: typeof document === 'string' ? document : JSON.stringify(document) };
  },

  getSystemProperty: ({ fields }) => {
    const value = fields.resource === 'vlr' ? systemProperties[fields.name ?? ''] : undefined;
    // Compared with undefined, so a property whose value is an empty string is still answered.
    return value === undefined ? failure(404) : { data: { value } };
  },
};
