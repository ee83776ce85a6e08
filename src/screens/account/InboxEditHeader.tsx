/*
 * Gives the inbox's edit mode its header and asks before anything is deleted. The bin opens the
 * dialog if something is ticked, and its confirmation calls `deleteBoards`. The ticks belong to
 * the parent, so `close` is how this header ends the edit mode, by the cross or after a successful
 * deletion.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GlyphButton } from '../../components/buttons/GlyphButton';
import { Dialog } from '../../components/Dialog';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { Colors } from '../../components/theme/colors';
import { deleteBoards } from '../../features/inbox/inbox';
import type { BoardId } from '../../features/inbox/messages';
import { t } from '../../i18n/t';
import { goHome } from './InboxHeader';

interface Props {
  /**
   * Read-only here; its size colours the bin, guards the dialog and stands as the number in its
   * title.
   */
  ticked: ReadonlySet<BoardId>;
  close: () => void;
}

/** The header of the edit mode, which deletes what is ticked. */
export function InboxEditHeader({ ticked, close }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const stopAsking = () => setIsAsking(false);
  const deleteTicked = async () => {
    // The dialog goes before the request starts, so a second tap can't confirm the same deletion
    // again.
    stopAsking();
    // What couldn't be deleted stays ticked, for another try.
    if (await deleteBoards(ticked)) close();
  };
  return (
    <>
      <HeaderPlain
        look="white"
        textLabel={t('EDIT_CHAT')}
        // Of the back key, which leads home from here, too.
        action={goHome}
        left={<GlyphButton name="close" color={Colors.BLACK} label={t('kit_close')} action={close} />}
        right={
          <GlyphButton
            name="delete"
            color={ticked.size ? Colors.BLACK : Colors.SOFT_GREY_LIGHT}
            label={t('chat_delete_ticked')}
            action={() => setIsAsking(ticked.size > 0)}
          />
        }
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

/**
 * A thin line that sets the header off from the list below.
 */
const styles = StyleSheet.create({ line: { height: 1, backgroundColor: Colors.SHADE_GREY } });
