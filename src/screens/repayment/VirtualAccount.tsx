/*
 * Shows the virtual account number of the selected loan and copies it on request. The number comes
 * from a store, so a loan must have been selected there before; otherwise a dash is shown and the
 * button is left out.
 */
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { ButtonRow } from '../../components/buttons/ButtonRow';
import { inFours } from '../../components/inFours';
import { Text } from '../../components/Text';
import { tell } from '../../core/dialogs';
import { dataPenghasilanStore } from '../../core/stores/dataPenghasilanStore';
import { t } from '../../i18n/t';
import { copyText } from '../../platform/device/clipboard';

/** Where the chosen bill is paid to, and a button that copies the number. */
export const VirtualAccount = observer(function VirtualAccount({ outlined = false }: { outlined?: boolean }) {
  // No selected loan and a loan without a number both end up as '' here.
  const number = dataPenghasilanStore.selectedLoan?.virtualAccount ?? '';
  // Copies the plain number, without the grouping that `inFours` adds for reading, and tells
  // whether it worked.
  const copy = async () => tell(t((await copyText(number)) ? 'LABEL_COPYIED' : 'repay_not_copied'));
  const button = {
    label: t('COPY_VA'),
    action: copy,
    icon: { iconType: 'material', iconName: 'content-copy' },
  } as const;
  // Inside a guide the button goes in as `second`, elsewhere as the main `button`.
  return (
    <>
      <View>
        <Text textLabel={t('HOW_TO_PAY_VA')} kind="small" />
        <Text textLabel={inFours(number) || '-'} kind="large" />
      </View>
      {number !== '' && <ButtonRow {...(outlined ? { second: button } : { button })} />}
    </>
  );
});
