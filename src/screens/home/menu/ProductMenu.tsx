/*
 * Shows the product menu as a scrolling list of cards between header and footer. It observes the
 * shared product list: while that is null, the cards come from knownProducts() and ProductsMissing
 * stands below them; once the list is set, the page redraws with the server's products. A press on
 * an early card first waits for the list, so that the caller's open gets the current item if there
 * is one.
 */
import { when } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HeaderPlain } from '../../../components/headers/HeaderPlain';
import { FooterDashboard } from '../../../components/home/FooterDashboard';
import { HeaderTKB } from '../../../components/home/HeaderTKB';
import { Image } from '../../../components/Image';
import { PageContainer } from '../../../components/PageContainer';
import { Images } from '../../../components/theme/images';
import { RouterDirector } from '../../../core/navigation/RouterDirector';
import type { PlainDestination } from '../../../core/navigation/ScreenParams';
import { whileLoading } from '../../../core/overlays/whileLoading';
import { createLoanNavigatorStore, type ProductMenuItem } from '../../../core/stores/createLoanNavigatorStore';
import { knownProducts } from '../../../features/products/createMenu';
import { t } from '../../../i18n/t';
import { ProductCard } from './ProductCard';
import { ProductsMissing } from './ProductsMissing';

/**
 * The page is told by its caller where to go back to, how to open a product and how to load.
 */
interface Props {
  /** Where the back button leads. */
  home: PlainDestination;
  /**
   * Gets the item of the loaded list, or the early one if the list hasn't come or lacks it.
   */
  open: (item: ProductMenuItem) => void;
  /** Loads the products anew, should the home have failed to. */
  reload: () => Promise<unknown>;
  /** Drawn above the page. */
  overlays: ReactNode;
}

/**
 * An empty list counts as listed: only null means that nothing has come yet.
 */
const isListed = () => createLoanNavigatorStore.listMenuKelvoraWithProvider !== null;

/** A card that is known without the server's list waits for that: it says whether the product is open today. */
async function inList(item: ProductMenuItem, reload: Props['reload']): Promise<ProductMenuItem> {
  // Whichever is first ends the wait: this reload, or a list that another load has brought
  // meanwhile.
  if (!isListed()) await whileLoading(Promise.race([reload(), when(isListed)]));
  // Read again after the wait, since the list may have been set during it. If the reload ended
  // without one, the early item is opened as it is.
  const { listMenuKelvoraWithProvider: products } = createLoanNavigatorStore;
  return products?.findLast(({ codeName }) => codeName === item.codeName) ?? item;
}

/** A card for each product that the home has loaded; until then for those that are known without. */
export const ProductMenu = observer(function ProductMenu({ home, open, reload, overlays }: Props) {
  const { listMenuKelvoraWithProvider: products } = createLoanNavigatorStore;
  // Order is depth here: the absolute background comes first and so lies behind, the overlays come
  // last and lie on top.
  return (
    <PageContainer>
      <View style={styles.ground}>
        <Image imageSource={Images.BG_DASHBOARD} imageStyle={styles.picture} imageResizeMode="stretch" />
      </View>
      <HeaderPlain
        look="white"
        textLabel={t('DASHBOARD_NAVIGATOR_PRODUCT_TITLE')}
        action={() => RouterDirector(home)}
      />
      <HeaderTKB />
      <ScrollView style={styles.list} contentContainerStyle={styles.cards}>
        {(products ?? knownProducts()).map(item => (
          <ProductCard
            key={`${item.codeName} ${item.name} ${item.loanProductId}`}
            item={item}
            action={async () => open(products ? item : await inList(item, reload))}
          />
        ))}
        {!products && <ProductsMissing reload={reload} />}
      </ScrollView>
      <FooterDashboard />
      {overlays}
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  ground: { position: 'absolute', top: 0, left: 0, right: 0, height: '65%' },
  picture: { width: '100%', height: '100%' },
  list: { flex: 1 },
  cards: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 20 },
});
