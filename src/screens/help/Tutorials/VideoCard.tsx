import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { OnlineVideo } from '@/platform/pages/OnlineVideo';

type VideoCardProps = { videoId: string; selected: string };

/** Plays its video while that is the selected one; otherwise there is no player that could be heard. */
export const VideoCard = ({ videoId, selected }: VideoCardProps) => (
  <View style={styles.card}>
    {selected === videoId && <OnlineVideo videoId={videoId} isPlaying style={styles.player} />}
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: pixelToDP(310),
    height: pixelToDP(182),
    marginLeft: pixelToDP(16),
    marginBottom: pixelToDP(16),
  },
  player: { flex: 1 },
});
