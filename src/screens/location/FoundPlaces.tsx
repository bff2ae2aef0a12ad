/*
 * Turns the state of a search into what is drawn: a spinner, a failure with a retry, or the rows
 * of places. The two words are checked first, so that `isList` has only the remaining values to
 * tell apart.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { Color } from '@/theme/color';
import { type Found, isList } from './found';
import { PlaceRows } from './PlaceRows';

interface FoundPlacesProps<Place> {
  found: Found<Place>;
  /** "The cities" */
  part: string;
  textOf: (place: Place) => string;
  onChoose: (place: Place) => void;
  onRetry: () => void;
}

/** What a search has come to, below its field. */
export const FoundPlaces = <Place,>({ found, part, textOf, onChoose, onRetry }: FoundPlacesProps<Place>) => {
  if (found === 'searching')
    return <ActivityIndicator accessibilityLabel="Loading" color={Color.PRIMARY_GREEN} style={styles.busy} />;
  if (found === 'failed') return <LoadFailed part={part} onRetry={onRetry} />;
  // A value that is no list draws nothing, since `false` renders as nothing in React.
  return isList(found) && <PlaceRows places={found} textOf={textOf} onChoose={onChoose} />;
};

const styles = StyleSheet.create({ busy: { height: 48 } });
