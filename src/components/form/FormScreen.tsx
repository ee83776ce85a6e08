import { type ReactNode, useCallback, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../ButtonV2';
import { HeaderPlain } from '../headers/HeaderPlain';
import { PageContainer } from '../PageContainer';
import { Colors } from '../theme/colors';
import { ShowView } from './FieldPlace';
import { type Wording, word } from './wording';

interface Props {
  title: Wording;
  /** Instead of the usual header with the title. */
  header?: ReactNode;
  /** Of the strip above the header. */
  statusBarColor?: string;
  onSubmit: () => void;
  submitLabel?: Wording;
  children: ReactNode;
}

/** Header, fields that scroll, and the button below them. */
export function FormScreen({
  title,
  header,
  statusBarColor = Colors.MAIN_PRIMARY,
  onSubmit,
  submitLabel = 'submit_button',
  children,
}: Props) {
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const show = useCallback((view: View) => {
    if (!content.current) return;
    view.measureLayout(content.current, (_x, y) => scroll.current?.scrollTo({ y: y - 20, animated: true }));
  }, []);
  return (
    <PageContainer statusBarColor={statusBarColor}>
      {header ?? <HeaderPlain textLabel={word(title)} />}
      <ScrollView ref={scroll} style={styles.rest} keyboardShouldPersistTaps="handled">
        <View ref={content} style={styles.fields} collapsable={false}>
          <ShowView.Provider value={show}>{children}</ShowView.Provider>
        </View>
      </ScrollView>
      <View style={styles.foot}>
        <ButtonV2 textLabel={word(submitLabel)} action={onSubmit} buttonRounded={10} buttonStyle={styles.submit} />
      </View>
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
  fields: { padding: 20, gap: 20 },
  foot: { paddingHorizontal: 20, paddingVertical: 10, borderTopWidth: 1, borderTopColor: Colors.SHADE_GREY },
  submit: { minHeight: 52 },
});
