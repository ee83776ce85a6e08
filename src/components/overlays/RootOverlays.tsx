import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { RouterDirector } from '../../core/navigation/RouterDirector';
import { takeTap } from '../../core/overlays/ignoreSecondTap';
import { modalStore } from '../../core/stores/modalStore';
import { netInfoStore } from '../../core/stores/netInfoStore';
import { DialogHost } from '../../platform/dialogs/DialogHost';
import { restPressKeys } from '../../platform/keys/restPressKeys';
import { stopClick } from '../../platform/keys/stopClick';
import { AboveAll, BelowAll } from '../parts/LayerHost';
import { AlertWithIconV2 } from './AlertWithIconV2';
import { ConfirmationModal } from './ConfirmationModal';
import { ImagePopUp } from './ImagePopUp';
import { LoadingScreen } from './LoadingScreen';
import { OfflineHeaderIndicator } from './OfflineHeaderIndicator';
import { VerificationPIN } from './VerificationPIN';

/** Draws the navigator given to it, and around it all that any code may open; each lies above the one before. */
export const RootOverlays = ({ children }: { children: ReactNode }) => (
  <>
    <OfflineHeaderIndicator />
    <BelowAll>
      <BelowOfflineBar>{children}</BelowOfflineBar>
    </BelowAll>
    <AboveAll>
      <ConfirmationModal />
      <PinQuestion />
      <LoadingScreen />
      <ImagePopUp />
      <AlertWithIconV2 />
    </AboveAll>
    <SecondTap />
    <DialogHost />
  </>
);

const SecondTap = observer(() => modalStore.ignoresTaps && <Deaf />);

/** Takes the taps that nobody meant for what has just been uncovered. */
function Deaf() {
  useEffect(restPressKeys, []);
  return (
    <View
      ref={stopClick}
      aria-hidden
      onStartShouldSetResponder={() => true}
      // Nobody is asked about a second finger beside the first, only told.
      onResponderStart={takeTap}
      style={styles.above}
    />
  );
}

/** The offline bar stands behind the phone's clock; the screens below it need no room for that. */
const BelowOfflineBar = observer(function BelowOfflineBar({ children }: { children: ReactNode }) {
  const insets = useContext(SafeAreaInsetsContext);
  const below = insets && !netInfoStore.isOnline ? { ...insets, top: 0 } : insets;
  return <SafeAreaInsetsContext.Provider value={below}>{children}</SafeAreaInsetsContext.Provider>;
});

const hidePinQuestion = () => {
  modalStore.pinVerificationModal = false;
};

function createPin() {
  hidePinQuestion();
  RouterDirector('CHANGE_PIN', { createNewPIN: true });
}

const PinQuestion = observer(function PinQuestion() {
  return (
    <VerificationPIN
      verificationVisible={modalStore.pinVerificationModal}
      verificationClose={hidePinQuestion}
      actionNo={hidePinQuestion}
      actionYes={createPin}
    />
  );
});

// Above every dialog of the app.
const styles = StyleSheet.create({ above: { ...StyleSheet.absoluteFill, zIndex: 15, elevation: 15 } });
