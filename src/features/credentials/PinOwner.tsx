import { observer } from 'mobx-react-lite';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../components/Text';
import { maskPhone } from '../../core/formatters';
import { loginStore } from '../../core/stores/loginStore';

/** Whose PIN is asked for. Two people may share a phone, and each would block the other's with his own. */
export const PinOwner = observer(function PinOwner({ textStyle }: { textStyle?: StyleProp<TextStyle> }) {
  const telephone = loginStore.telephone ?? '';
  return <Text textLabel={maskPhone(telephone)} kind="title" textFontAlign="center" textStyle={textStyle} />;
});
