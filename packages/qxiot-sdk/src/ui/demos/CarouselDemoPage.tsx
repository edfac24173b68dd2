import { Text } from '@norvane/sdk/src/common/Text';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Carousel } from '../screen/Carousel';
import { withNavBar } from '../screen/withNavBar';
import { DemoHeading } from './DemoHeading';
import type { DemoProps } from './DemoNavigation';
import { samplePictures } from './samplePictures';
import { useRouteTitle } from './useRouteTitle';

export const CarouselDemoPage = withNavBar(CarouselDemo, { title: 'Carousel' });

function CarouselDemo({ navigation }: DemoProps) {
  useRouteTitle(navigation);
  return (
    <ScrollView>
      <DemoHeading title="CarouselDemoPage" />
      <Carousel height={250} interval={3000}>
        <Image source={samplePictures.evening} style={styles.fills} />
        <Image source={samplePictures.morning} style={styles.fills} />
        <View style={[styles.fills, styles.custom]}>
          <Text style={styles.text}>Custom View</Text>
        </View>
      </Carousel>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  fills: { width: '100%', height: '100%' },
  custom: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'green' },
  text: { fontSize: 40, color: 'red' },
});
