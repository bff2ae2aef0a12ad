import { useSearch, useSearchState } from '../searchContext';
import { titleOf } from '../suggestions';
import { SearchHeading } from './SearchHeading';
import { SearchRow, SearchRows } from './SearchRow';

/** Anything that is not a popular search has been searched, or looked at, before. */
const glyphOf = (type = '') => (type === '' || type === 'PR' ? 'search' : 'history');

/** What the shop proposes for the typed text. */
export const Suggestions = () => {
  const search = useSearch();
  const suggestions = useSearchState((state) => state.searchedList);
  return (
    <>
      <SearchHeading text="Suggestions" />
      <SearchRows>
        {suggestions.map((suggestion, index) => (
          <SearchRow
            key={`${titleOf(suggestion)} ${suggestion.targetUrl || suggestion.category}`}
            glyph={glyphOf(suggestion.suggestionResponseType)}
            text={titleOf(suggestion)}
            onPress={() => search.onClickItem(suggestion, index)}
          />
        ))}
      </SearchRows>
    </>
  );
};
