/*
 * Fills the top of the login screen with a carousel, of given pictures if there are any and of the
 * built-in ones otherwise.
 */
import { configCenter } from 'app/features/config/configCenter';
import { LoginBanner, loginBanners } from 'app/images/LoginBanner';
import { dispatch, useModel } from 'app/state/model';
import { Carousel } from 'framework/ui-kit/Carousel';
import { useDeferredValue, useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';

/** The pictures that the backend gives, or the app's own. */
export function Banner() {
  const pictures = useModel(configCenter, ({ appCarouselImg }) => appCarouselImg);
  useEffect(() => {
    // Asks only when the model holds no pictures, so mounting again doesn't repeat a successful
    // request.
    if (!configCenter.getState().appCarouselImg.length) dispatch(configCenter.getAppConfigCarousel());
  }, []);
  // The form can be used before the pictures are drawn.
  const isTime = useDeferredValue(true, false);
  // The first render gets false and a deferred one gets true. The empty view has the banner's
  // size, so nothing below moves.
  if (!isTime) return <View style={styles.banner} />;

  // The key makes React mount a new carousel when given pictures arrive, instead of carrying on
  // the built-in one's state.
  return pictures.length ? (
    <Carousel key="given" autoplayInterval={5000} style={styles.banner}>
      {pictures.map(({ url }) => url && <Image key={url} source={{ uri: url }} style={styles.banner} />)}
    </Carousel>
  ) : (
    <Carousel autoplayInterval={3000} style={styles.banner}>
      {loginBanners.map((_scene, index) => (
        <LoginBanner key={index} index={index} />
      ))}
    </Carousel>
  );
}

const styles = StyleSheet.create({ banner: { width: '100%', aspectRatio: 375 / 200 } });
