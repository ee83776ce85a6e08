import { type ReactNode, useCallback, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../ButtonV2';
import { Colors } from '../theme/colors';
import { ShowView } from './FieldPlace';
import { FormPage, type FormPageProps } from './FormPage';
import { type Wording, word } from './wording';

interface Props extends FormPageProps {
  onSubmit: () => void;
  submitLabel?: Wording;
  children: ReactNode;
}

/** Header, fields that scroll, and the button below them. */
export function FormScreen({ onSubmit, submitLabel = 'submit_button', children, ...page }: Props) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const show = useCallback((view: View) => {
    if (!content.current) return;
    view.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({ y: y - 20, animated: true }));
  }, []);
  return (
    <FormPage {...page}>
      <ScrollView ref={scroll} style={styles.rest} keyboardShouldPersistTaps="handled">
        <View ref={content} style={styles.fields} collapsable={false}>
          <ShowView.Provider value={show}>{children}</ShowView.Provider>
        </View>
      </ScrollView>
      <View style={styles.foot}>
        <ButtonV2 textLabel={word(submitLabel)} action={onSubmit} buttonRounded={10} buttonStyle={styles.submit} />
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
  fields: { padding: 16, gap: 16 },
  foot: { paddingHorizontal: 16, paddingVertical: 10, borderTopWidth: 1, borderTopColor: Colors.SHADE_GREY },
  submit: { minHeight: 52 },
});
