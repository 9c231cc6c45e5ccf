/*
 * Lets the user sort the watch's shortcut tiles and switch them on or off, with no fewer than two
 * left on. The stored tiles get an id for the sorting rows, useEditedSetting holds the changes,
 * and the ids come off again on the way to the store.
 */
import { SortingScreen, useEditedSetting } from '@/components';
import { useDeviceHighlightsContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import type { ShortcutTile } from '@/core/constants/shortcutTiles';
import { actionsOf } from '@/core/store';
import { HighlightsInfoModal } from './HighlightsInfoModal';

const EXPLANATION =
  'Ative, desative e modifique a ordem dos destaques da tela de seu relógio. Você precisa ter pelo menos 2 destaques ativados.';

/**
 * The id is only a copy of tileId, so nothing is lost with it.
 */
const withoutId = ({ id, ...tile }: ShortcutTile & { id: number }) => tile;

/** Which shortcut tiles the watch's screen shows. */
export function DeviceHighlights() {
  // May be missing, and the screen then starts with no rows.
  const stored = useDeviceHighlightsContext(({ data }) => data.deviceTileHighlightList);
  const { setHighlightList } = useDeviceHighlightsContext(actionsOf);
  const { edited, edit, leave } = useEditedSetting({
    title: 'Salvando',
    stored: { tiles: stored?.map((tile) => ({ ...tile, id: tile.tileId })) ?? [] },
    // Both lists are stripped, so that the store gets them in the same form.
    save: ({ tiles }, _, seen) =>
      setHighlightList(tiles.map(withoutId), true, true, seen.tiles.map(withoutId)),
  });

  return (
    <>
      <SortingScreen
        title={DEVICE.DEVICE_HIGHLIGHTS.LABEL}
        onLeave={leave}
        explanation={EXPLANATION}
        rows={edited.tiles}
        labelOf={({ label }) => label}
        onChange={(tiles) => edit({ tiles })}
        leastOn={2}
        hasTouchFeedback
      />
      <HighlightsInfoModal explanation={EXPLANATION} />
    </>
  );
}
