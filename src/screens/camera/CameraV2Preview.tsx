import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonV2 } from '../../components/ButtonV2';
import { HeaderPlainCamera } from '../../components/headers/HeaderPlainCamera';
import { Image } from '../../components/Image';
import { PageContainer } from '../../components/PageContainer';
import { Colors } from '../../components/theme/colors';
import { AppConstants } from '../../core/appConstants';
import { RouteConstants } from '../../core/navigation/RouteConstants';
import { PagePop, RouterDirector } from '../../core/navigation/RouterDirector';
import type { ScreenParams } from '../../core/navigation/ScreenParams';
import { useOnTop } from '../../core/navigation/useOnTop';
import { hasPhotoId } from '../../core/stores/onBoardingBorrowerStore';
import { registrationPhotosUploadStore } from '../../core/stores/registrationPhotosUploadStore';
import { formAfterPhoto, setUpPhoto } from '../../features/capture/photoSteps';
import { t } from '../../i18n/t';
import { loadImageURL } from '../../network/fileLinks';

/** Shows the picture just taken, or the one that the server holds, to be used or taken anew. */
export const CameraV2Preview = observer(function CameraV2Preview({ data }: ScreenParams['CameraV2Preview']) {
  const fromWhere = data?.fromWhere;
  const store = registrationPhotosUploadStore;
  const [address, setAddress] = useState('');
  useOnTop(() => {
    setUpPhoto(fromWhere);
    if (!store.base64image && hasPhotoId(store.photoId)) void loadImageURL(store.photoId).then(setAddress);
  });

  const uri = store.base64image ? `data:image/jpeg;base64,${store.base64image}` : address;
  const next = fromWhere && formAfterPhoto[fromWhere];
  const goBack = () => {
    if (fromWhere === AppConstants.DATA_PERSONAL) setUpPhoto(AppConstants.DATA_EMPLOYMENT);
    PagePop();
  };
  const photo = uri ? (
    <Image
      imageSource={{ uri }}
      imageStyle={store.isFullScreen ? StyleSheet.absoluteFill : styles.fitted}
      imageResizeMode={store.isFullScreen ? 'cover' : 'contain'}
      label={store.header}
    />
  ) : null;
  return (
    <PageContainer containerStyle={styles.page} statusBarColor={Colors.BLACK}>
      {store.isFullScreen && photo}
      <View style={styles.middle}>{!store.isFullScreen && photo}</View>
      <View style={styles.foot}>
        {store.editableFlagStore && (
          <ButtonV2
            invertColor
            textLabel={t('LABEL_GLOBAL_REPHOTO')}
            buttonRounded={10}
            action={() => RouterDirector(RouteConstants.CAMERAV2, { data: { fromWhere } })}
          />
        )}
        <ButtonV2
          textLabel={t('LABEL_GLOBAL_USE')}
          buttonRounded={10}
          disabled={!uri}
          action={() => next && RouterDirector(next, { data: { fromWhere } })}
        />
      </View>
      <HeaderPlainCamera headerText={store.header} action={goBack} />
    </PageContainer>
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.BLACK },
  middle: { flex: 1, justifyContent: 'center', paddingHorizontal: 20, paddingTop: 130 },
  fitted: { width: '100%', aspectRatio: 4 / 3, borderRadius: 10 },
  foot: { gap: 12, padding: 20 },
});
