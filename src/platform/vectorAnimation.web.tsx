import { useEffect } from 'react';
import type { VectorAnimationProps } from './vectorAnimation';

/** Browsers have no player for these animations: each counts as one that cannot be played. */
export const VectorAnimation = ({ onEnd }: VectorAnimationProps) => {
  useEffect(onEnd, [onEnd]);
  return null;
};
