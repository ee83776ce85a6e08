/*
 * Shows one switch that subscribes this phone to the message topic or takes it off, and keeps the
 * choice in storage. Storage is read once after mounting, and each change goes to the screen, the
 * topic and storage in turn.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Switch } from '../../components/Switch';
import { Text } from '../../components/Text';
import { Colors } from '../../components/theme/colors';
import { keep, read } from '../../core/storage';
import { messageTopic, subsToTopic, unSubsFromTopic } from '../../features/push/topics';
import { t } from '../../i18n/t';

/** The home reads it too when it subscribes to messages. */
const KEY = 'NOTIFICATION_MESSAGE';

/** Whether general messages come to this phone. */
export function MessageSwitch() {
  // On until storage has answered, so a phone that was switched off shows "on" for a moment.
  const [isOn, setIsOn] = useState(true);
  useEffect(() => {
    // Only a stored `false` switches it off. With nothing stored yet, `stored !== false` holds and
    // it stays on.
    void read(KEY).then(stored => setIsOn(stored !== false));
  }, []);
  // The switch moves first, without waiting for the subscription or for storage.
  const change = (on: boolean) => {
    setIsOn(on);
    if (on) subsToTopic(messageTopic());
    else unSubsFromTopic(messageTopic());
    void keep(KEY, on);
  };
  return (
    <View style={styles.row}>
      <Text textLabel={t('notifikasi_message')} kind="body" textFontWeight="500" textColor={Colors.MAIN_PRIMARY} />
      <Switch toggleValue={isOn} action={change} label={t('notifikasi_message')} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 60,
    borderBottomWidth: 1,
    borderBottomColor: Colors.SHADE_GREY,
  },
});
