import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LoaderCenter } from '@/components/waiting/LoaderCenter';
import { LoadFailed } from '@/components/waiting/LoadFailed';
import { WebFrame, type WebFrameProps } from '@/platform/webFrame';
import { Color } from '@/theme/color';

interface WebPageProps extends Omit<WebFrameProps, 'onFail'> {
  /** Shows the busy circle until the page has loaded. */
  startInLoadingState?: boolean;
  /** Shows the busy circle over the loaded page. */
  isBusy?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A page of the web. The busy circle covers it alone: one that never comes can still be left. */
export const WebPage = ({
  startInLoadingState = true,
  isBusy = false,
  style,
  onLoad,
  ...frame
}: WebPageProps) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (state === 'failed') return <LoadFailed onRetry={() => setState('loading')} />;
  return (
    <View style={[styles.page, style]}>
      <WebFrame
        {...frame}
        onLoad={() => {
          setState('shown');
          onLoad?.();
        }}
        onFail={() => setState('failed')}
      />
      {(isBusy || (startInLoadingState && state === 'loading')) && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <LoaderCenter />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Color.WHITE } });
