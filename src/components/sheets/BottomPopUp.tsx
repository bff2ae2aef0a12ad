import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import {
  Animated,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { plpGatePopUpUserAction } from '@/analytics/webAnalytics/browsing';
import { icons } from '@/assets/icons';
import { String } from '@/config/texts';
import { Image } from '@/platform/image';
import { appWindow } from '@/platform/window';
import { Color } from '@/theme/color';
import { centred, square } from '@/theme/layout';
import { topCorners } from '@/theme/shapes';
import { createDragDown } from './dragDown';
import { Layer } from './Layer';

export interface BottomPopUpProps {
  isVisible: boolean;
  /** What a screen reader calls the sheet. */
  label: string;
  /** Called when the sheet has left the screen, whoever closed it: by then another one may be open. */
  closeModal: () => void;
  /** Called as soon as the shopper closes the sheet. */
  onClosing?: () => void;
  /** For the back key, where it does something else than closing the sheet. */
  onBackKey?: () => void;
  children: ReactNode;
  /** "gate": of fixed height, with nothing above it. */
  screenName?: string;
  /** False when the content has a cross of its own. */
  hasCross?: boolean;
  /** There is no close button, and a tap above the sheet asks for the location instead. */
  mendatory?: boolean;
  /** The product list's location gate, which reports how it is closed. */
  isGatePopup?: boolean;
  togglePincodeError?: (isShown: boolean) => void;
  catalogId?: string;
  pinCode?: string;
  categoryName?: string;
  /** Height of the content: the area above the sheet then fills the rest of the screen. */
  gatePopUpHeight?: number;
  modalStyle?: StyleProp<ViewStyle>;
  /** Anything but an empty text leaves the scrolling on when the content fits. */
  disableScrollIfPossibleFrom?: string | boolean;
}

/** The bottom sheet that holds almost every pop-up. The content draws its own white box. */
const BottomPopUp = ({
  isVisible,
  label,
  closeModal,
  onClosing,
  onBackKey,
  children,
  screenName,
  hasCross = true,
  mendatory = false,
  isGatePopup = false,
  togglePincodeError,
  catalogId = '',
  pinCode = '',
  categoryName = '',
  gatePopUpHeight,
  modalStyle,
  disableScrollIfPossibleFrom,
}: BottomPopUpProps) => {
  // The shopper closes the sheet before the caller knows.
  const [isOpen, setOpen] = useState(isVisible);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    setOpen(isVisible);
  }
  const close = () => setOpen(false);
  const [drag] = useState(() => createDragDown(close));

  const tellClosing = useEffectEvent(() => onClosing?.());
  useEffect(() => {
    if (isVisible && !isOpen) tellClosing();
  }, [isVisible, isOpen]);

  const closeFrom = (linkName: string) => {
    if (isGatePopup) plpGatePopUpUserAction(`plp:india:${categoryName}`, catalogId, linkName, pinCode);
    close();
  };
  const isLocked = isGatePopup && mendatory;
  const hasFixedHeight = screenName === 'gate';
  const spaceAbove = gatePopUpHeight ? appWindow.height - 70 - gatePopUpHeight : 50;

  return (
    <Layer
      isVisible={isOpen}
      onClose={onBackKey ?? close}
      onPressBackdrop={isLocked ? () => undefined : close}
      onDismissed={() => {
        drag.offset.setValue(0);
        closeModal();
      }}
      isBackdropFading
      label={label}
    >
      <Animated.View
        {...(isLocked ? {} : drag.panHandlers)}
        style={[
          styles.sheet,
          hasFixedHeight && styles.fixedHeight,
          modalStyle,
          { transform: [{ translateY: drag.offset }] },
        ]}
      >
        {!hasFixedHeight && (
          <View
            testID="areaAboveSheet"
            style={[styles.above, { height: spaceAbove }]}
            onStartShouldSetResponder={() => true}
            onResponderRelease={() =>
              mendatory ? togglePincodeError?.(true) : closeFrom(String.auto_Grey_area)
            }
          >
            {hasCross && !mendatory && (
              <Pressable
                accessibilityRole="button"
                accessibilityLabel="Close"
                hitSlop={8}
                onPress={() => closeFrom(String.auto_gate_close)}
                style={({ pressed }) => [styles.closeButton, pressed && styles.pressed]}
              >
                <Image source={icons.crossIcon} style={square(20)} />
              </Pressable>
            )}
          </View>
        )}
        <ScrollView
          onLayout={drag.onLayout}
          keyboardShouldPersistTaps="always"
          keyboardDismissMode="interactive"
          showsVerticalScrollIndicator={false}
          alwaysBounceVertical={Boolean(disableScrollIfPossibleFrom)}
          overScrollMode={disableScrollIfPossibleFrom ? 'always' : 'auto'}
          style={[styles.scroller, hasFixedHeight && styles.filling]}
          contentContainerStyle={hasFixedHeight && styles.filling}
        >
          <View style={hasFixedHeight && styles.filling}>{children}</View>
        </ScrollView>
        <View style={styles.belowContent} />
      </Animated.View>
    </Layer>
  );
};

export default BottomPopUp;

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    marginTop: appWindow.statusBar + 8,
    backgroundColor: Color.TRANSPARENT,
    elevation: 0,
    shadowOpacity: 0,
  },
  fixedHeight: { height: appWindow.height * 0.8 },
  above: {
    flexShrink: 1,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 16,
  },
  closeButton: { ...centred, padding: 8, borderRadius: 18, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  pressed: { opacity: 0.6 },
  scroller: { ...topCorners(16), flexGrow: 0, flexShrink: 1 },
  filling: { flexGrow: 1 },
  // The system's bar lies over the foot of the sheet.
  belowContent: { height: appWindow.bottomBar, backgroundColor: Color.WHITE },
});
