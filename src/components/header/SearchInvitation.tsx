import { Text } from 'react-native';
import { textStyle } from '@/theme/textStyle';
import { TypeWriter } from './TypeWriter';

export interface SearchInvitationProps {
  /** "Y" lets the box type suggestions. */
  dynamicSuggestionsEnabled?: string;
  words?: string[];
  /** How often the home screen has gained the focus: suggestions are typed on the first visit only. */
  count?: number;
  didBlurredHome?: boolean;
}

/** What the home screen's search box says before anybody searches. */
export const SearchInvitation = ({
  dynamicSuggestionsEnabled,
  words = [],
  count,
  didBlurredHome,
}: SearchInvitationProps) =>
  dynamicSuggestionsEnabled === 'Y' && words.length > 0 && count === 1 ? (
    <Text numberOfLines={1}>
      {' '}
      <TypeWriter words={words} wait={1500} didBlurredHome={didBlurredHome} />
    </Text>
  ) : (
    <Text numberOfLines={1} style={textStyle.mGrey5}>
      {' What are you looking for?'}
    </Text>
  );
