import { StyleSheet } from 'react-native';
import { Picture, type PictureProps } from '../pictures/Picture';
import { gridUnits } from '../tokens/gridUnits';

export const ModalPicture = ({ source }: Pick<PictureProps, 'source'>) => (
  <Picture source={source} style={styles.picture} />
);

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: gridUnits(14), height: gridUnits(14), marginVertical: gridUnits(2) },
});
