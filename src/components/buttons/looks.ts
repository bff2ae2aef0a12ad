import { StyleSheet } from 'react-native';
import { Color } from '@/theme/color';
import { centred, outline } from '@/theme/layout';

/** "main" for what the page is there for, "second" for what stands beside it. */
export type ButtonLook = 'main' | 'second';

const box = { ...centred, minHeight: 48, paddingHorizontal: 16, borderRadius: 8 } as const;

const boxes = StyleSheet.create({
  main: { ...box, backgroundColor: Color.VLR_GREEN_NEW },
  second: { ...box, ...outline(Color.VLR_GREEN_NEW), backgroundColor: Color.WHITE },
  disabledMain: { ...box, backgroundColor: Color.GREY_3 },
  disabledSecond: { ...box, ...outline(Color.GREY_4), backgroundColor: Color.WHITE },
});

export const lookText = { fontFamily: 'Inter-SemiBold', fontSize: 16 } as const;

/** The box of a button and the colour of its text; none without a look, for buttons that their caller draws. */
export const dress = (look: ButtonLook | undefined, isDisabled: boolean) => {
  if (!look) return {};
  if (isDisabled) {
    return { box: look === 'main' ? boxes.disabledMain : boxes.disabledSecond, color: Color.GREY_5 };
  }
  return { box: boxes[look], color: look === 'main' ? Color.WHITE : Color.VLR_GREEN_NEW };
};
