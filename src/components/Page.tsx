import type { ReactNode, Ref } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { HeaderPlain } from './headers/HeaderPlain';
import { HeaderPlainV2 } from './headers/HeaderPlainV2';
import { PageContainer } from './PageContainer';
import { Colors } from './theme/colors';
import { Sizes } from './theme/sizes';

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
  /** To scroll it from outside. */
  scroll?: Ref<ScrollViewInstance>;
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
  scroll,
  children,
}: PageProps) {
  const Header = look === 'white' ? HeaderPlainV2 : HeaderPlain;
  return (
    <PageContainer statusBarColor={look === 'white' ? Colors.WHITE : Colors.MAIN_PRIMARY}>
      {header ?? (
        <Header
          textLabel={title}
          textSize={Sizes.fnt_5}
          action={back}
          showBackButton={showBackButton}
          showHomeButton={showHomeButton}
        />
      )}
      {panel}
      <ScrollView
        ref={scroll}
        style={styles.rest}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {children}
      </ScrollView>
      {foot}
    </PageContainer>
  );
}

const styles = StyleSheet.create({ rest: { flex: 1 }, content: { flexGrow: 1, padding: 16, gap: 16 } });
