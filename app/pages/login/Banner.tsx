/*
 * Shows a carousel of the configured pictures, or a single slide with the app's own background and
 * logo while there are none. The pictures live in the `configCenter` model, so the banner redraws
 * when they arrive.
 */
import { Carousel } from 'framework/ui-kit/Carousel';
import { createStyles } from 'framework/ui-kit/styles';
import { useEffect } from 'react';
import { Image, View } from 'react-native';
import { HeaderBackground } from '../../images/HeaderBackground';
import { Logo } from '../../images/Logo';
import { configCenter } from '../../models/configCenter';
import { dispatch, useModel } from '../../models/model';

/** The pictures that the backend gives, or the app's own. */
export function Banner() {
  const pictures = useModel(configCenter, ({ appCarouselImg }) => appCarouselImg);
  // Asks for the pictures only when the model has none yet, so a later mount reuses those already
  // fetched.
  useEffect(() => {
    if (!configCenter.getState().appCarouselImg.length) dispatch(configCenter.getAppConfigCarousel());
  }, []);

  return (
    <Carousel autoplayInterval={pictures.length ? 5000 : 3000} style={styles.banner}>
      {pictures.length ? (
        pictures.map(({ url }) => url && <Image key={url} source={{ uri: url }} style={styles.banner} />)
      ) : (
        <View style={[styles.banner, styles.own]}>
          <HeaderBackground />
          <Logo size={72} />
        </View>
      )}
    </Carousel>
  );
}

const styles = createStyles({
  banner: { width: '100%', height: 220 },
  own: { alignItems: 'center', justifyContent: 'center' },
});
