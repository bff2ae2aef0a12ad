import { LayoutAnimation } from 'react-native';

/** What the next change of state opens or closes does not jump. */
export const fadeNextChange = (): void =>
  LayoutAnimation.configureNext(LayoutAnimation.create(200, 'linear', 'opacity'));
