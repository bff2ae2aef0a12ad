/*
 * Wraps a part of the page in a view and hands that view to `blocks` under the part's name.
 */
import { type ReactNode, useCallback } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { BlockName } from '../blocks';
import { usePdp } from '../pdpContext';

interface PageBlockProps {
  name: BlockName;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A part of the page that `blocks.show` can bring into view. */
export const PageBlock = ({ name, style, children }: PageBlockProps) => {
  const { blocks } = usePdp();
  // React calls a ref again, first with null, whenever the function changes, so a stable one
  // avoids needless removing and adding.
  const keep = useCallback((view: View | null) => blocks.keep(name, view), [blocks, name]);
  return (
    <View ref={keep} style={style}>
      {children}
    </View>
  );
};
