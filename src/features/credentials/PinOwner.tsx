import { observer } from 'mobx-react-lite';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../components/Text';
import { maskPhone } from '../../core/formatters';
import { loginStore } from '../../core/stores/loginStore';

interface Props {
  /** Stands before it where another number is near. */
  word?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** Whose PIN is asked for. Two people may share a phone, and each would block the other's with his own. */
export const PinOwner = observer(function PinOwner({ word = '', textStyle }: Props) {
  const owner = `${word} ${maskPhone(loginStore.telephone ?? '')}`.trim();
  return <Text textLabel={owner} kind="title" textFontAlign="center" textStyle={textStyle} />;
});
