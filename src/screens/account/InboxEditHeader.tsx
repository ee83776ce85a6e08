import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Dialog } from '../../components/Dialog';
import { Header2Icon } from '../../components/headers/Header2Icon';
import { Colors } from '../../components/theme/colors';
import { deleteBoards, refreshInbox } from '../../features/inbox/inbox';
import type { BoardId } from '../../features/inbox/messages';
import { t } from '../../i18n/t';

interface Props {
  ticked: ReadonlySet<BoardId>;
  close: () => void;
}

/** The header of the edit mode, which deletes what is ticked. */
export function InboxEditHeader({ ticked, close }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const stopAsking = () => setIsAsking(false);
  const deleteTicked = async () => {
    stopAsking();
    // What couldn't be deleted stays ticked, for another try.
    if (!(await deleteBoards(ticked))) return;
    close();
    void refreshInbox();
  };
  return (
    <>
      <Header2Icon
        textLabel={t('EDIT_CHAT')}
        textColor={Colors.BLACK}
        backgroundColor={Colors.WHITE}
        action={close}
        showBackIcon
        iconBack="close"
        iconBackColor={Colors.BLACK}
        icon2Name="delete"
        icon2Color={ticked.size ? Colors.BLACK : Colors.SOFT_GREY_LIGHT}
        icon2Label={t('chat_delete_ticked')}
        icon2Action={() => setIsAsking(ticked.size > 0)}
      />
      <View style={styles.line} />
      <Dialog
        visible={isAsking}
        close={stopAsking}
        title={`${t('DELETE_CHAT')}${ticked.size}${t('DELETE_CHAT_2')}`}
        button={{ label: t('VERIFICATION_VALID_PIN_ACCEPT'), action: deleteTicked }}
        second={{ label: t('VERIFICATION_VALID_PIN_DECLINE'), action: stopAsking }}
      />
    </>
  );
}

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: Colors.SHADE_GREY } });
