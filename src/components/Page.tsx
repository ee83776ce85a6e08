import { type ReactNode, useCallback, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View, type ViewInstance } from 'react-native';
import { HeaderPlain } from './headers/HeaderPlain';
import { PageContainer } from './PageContainer';
import { ShowView } from './parts/ShowView';
import { Colors } from './theme/colors';

export interface PageProps {
  title: string;
  /** Of the header. */
  look?: 'white' | 'navy';
  /** Of the back button and the back key; one screen back if not given. */
  back?: () => void;
  showBackButton?: boolean;
  showHomeButton?: boolean;
  /** In place of the usual one. */
  header?: ReactNode;
  /** Stays above what scrolls. */
  panel?: ReactNode;
  foot?: ReactNode;
  children?: ReactNode;
}

/** A page to read: header, perhaps a panel, what scrolls, perhaps a foot. Pages to fill in use `FormScreen`. */
export function Page({
  title,
  look = 'white',
  back,
  showBackButton,
  showHomeButton,
  header,
  panel,
  foot,
  children,
}: PageProps) {
  const scroll = useRef<ScrollViewInstance>(null);
  const content = useRef<ViewInstance>(null);
  const show = useCallback((view: ViewInstance) => {
    if (!content.current) return;
    // Just below what stands above it, of which nothing is left in sight.
    const showAt = (_x: number, y: number) => scroll.current?.scrollTo({ y: y > 0 ? y + 4 : 0, animated: true });
    view.measureLayout(content.current, showAt);
  }, []);
  return (
    <PageContainer statusBarColor={look === 'white' ? Colors.WHITE : Colors.MAIN_PRIMARY}>
      {header ?? (
        <HeaderPlain
          look={look}
          textLabel={title}
          action={back}
          showBackButton={showBackButton}
          showHomeButton={showHomeButton}
        />
      )}
      {panel}
      <ScrollView
        ref={scroll}
        style={styles.rest}
        contentContainerStyle={styles.whole}
        keyboardShouldPersistTaps="handled"
      >
        <View ref={content} collapsable={false} style={styles.content}>
          <ShowView.Provider value={show}>{children}</ShowView.Provider>
        </View>
      </ScrollView>
      {foot}
    </PageContainer>
  );
}

const styles = StyleSheet.create({
  rest: { flex: 1 },
  whole: { flexGrow: 1, padding: 16 },
  content: { flexGrow: 1, gap: 16 },
});
