import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { gates } from '../core/navigation/gates';
import { mayShow } from '../core/navigation/mayShow';
import { NavigationService } from '../core/navigation/navigationService';
import { fromPlainParams } from '../core/navigation/plainParams';
import { type RouteName, routes } from '../core/navigation/screens';
import { productInProgress } from '../core/productInProgress';
import { outOfSight } from '../platform/drawing/outOfSight';
import { CodeMissing } from './CodeMissing';
import { LateMark } from './LateMark';
import { loadScreen } from './loadScreen';
import { Presence } from './navigators/Stack';
import { ScreenBoundary } from './ScreenBoundary';
import { useLoaded } from './useLoaded';

type Props = { name: RouteName; params?: object };

/**
 * Draws a route's screen, its params as properties. While the app is locked a signed-in screen is out of sight,
 * whatever way led to it; what was typed into it is kept.
 */
export const ScreenHost = observer(function ScreenHost({ name, params }: Props) {
  const isOpen = mayShow(name);
  const wasOpen = useRef(false);
  if (isOpen) wasOpen.current = true;
  useEffect(() => {
    if (!isOpen && NavigationService.currentScene() === name) gates.lock();
  }, [isOpen, name]);
  if (!wasOpen.current) return null;
  return (
    <View collapsable={false} aria-hidden={!isOpen} style={[styles.screen, !isOpen && outOfSight]}>
      <ScreenBoundary name={name}>
        <LoadedScreen name={name} params={params} />
      </ScreenBoundary>
    </View>
  );
});

function LoadedScreen({ name, params }: Props) {
  // Once: it stays the screen of the product for which it was opened.
  const [drawn] = useState(() => (productInProgress().codeName === 'KASVIRO_FORM' && routes[name].ofCashLoan) || name);
  const { Component, retry } = useLoaded(drawn, () => loadScreen(drawn));
  // A prepared screen isn't drawn once more when it opens.
  const screen = useMemo(() => Component && <Component {...fromPlainParams(params)} />, [Component, params]);
  const presence = useContext(Presence);
  const shown = useRef<ReactNode>(null);
  if (presence === 'waiting' && !(Component && routes[name].ahead)) return null;
  // It leaves as it was: code that comes now would ask for the product that is in progress by then.
  if (presence !== 'left') shown.current = retry ? <CodeMissing retry={retry} /> : (screen ?? <LateMark />);
  return shown.current;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
