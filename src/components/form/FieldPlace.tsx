import { observer } from 'mobx-react-lite';
import { type ReactNode, useContext, useEffect, useRef } from 'react';
import { Keyboard, View, type ViewInstance } from 'react-native';
import { focusInside } from '../../platform/keys/focusInside';
import { Doubt } from '../parts/FieldFrame';
import { ShowView } from '../parts/ShowView';
import { useFieldsHere } from '../parts/Typing';
import type { FormField } from './FormField';

interface Props {
  field: Partial<Pick<FormField, 'calls' | 'doubt' | 'enter' | 'leave'>>;
  /** Something is still to be chosen here: the keyboard's "next" key doesn't press the button yet. */
  isOpen?: boolean;
  children: ReactNode;
}

/** What all fields of a form do: come into sight when it points at them, say what is doubtful, tell when they are edited. */
export const FieldPlace = observer(function FieldPlace({ field, isOpen = false, children }: Props) {
  const { calls = 0 } = field;
  const view = useRef<ViewInstance>(null);
  const show = useContext(ShowView);
  useEffect(() => {
    if (calls === 0 || !view.current) return;
    show?.(view.current);
    focusInside(view.current);
  }, [calls, show]);
  const fields = useFieldsHere();
  useEffect(() => {
    const { current } = view;
    if (!isOpen || !current) return undefined;
    return fields?.add('chosen', current, () => {
      Keyboard.dismiss();
      show?.(current);
      focusInside(current);
    });
  }, [fields, isOpen, show]);
  return (
    <View ref={view} collapsable={false} onFocus={field.enter} onBlur={field.leave}>
      <Doubt.Provider value={field.doubt}>{children}</Doubt.Provider>
    </View>
  );
});
