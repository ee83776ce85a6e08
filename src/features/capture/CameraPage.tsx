/*
 * Stacks a page in drawing order: `behind` comes first, so that the transparent header and the
 * children lie over it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderPlain } from '../../components/headers/HeaderPlain';
import { PageContainer } from '../../components/PageContainer';
import { Colors } from '../../components/theme/colors';

interface Props {
  title: string;
  back: () => void;
  /** Fills the whole page. */
  behind?: ReactNode;
  /**
   * Get the room below the header. Their container is box-none, so touches that miss them reach
   * what lies in `behind`.
   */
  children: ReactNode;
}

/** The black page of cameras and of the pictures they took. */
export const CameraPage = ({ title, back, behind, children }: Props) => (
  <PageContainer containerStyle={styles.page} statusBarColor={Colors.BLACK}>
    {behind}
    <HeaderPlain textLabel={title} backgroundColor="transparent" action={back} showHomeButton={false} />
    <View style={styles.rest} pointerEvents="box-none">
      {children}
    </View>
  </PageContainer>
);

const styles = StyleSheet.create({ page: { backgroundColor: Colors.BLACK }, rest: { flex: 1 } });
