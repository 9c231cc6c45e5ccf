/*
 * Shows the item selector twice: for one choice from the mocked list, and for two at most from
 * four activities. Both lists are state here, since the selector hands each change to its owner.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoSimpleItemSelector } from './BrevanoSimpleItemSelector';
import { mockedSimpleItemsSelectionList } from './mockedSimpleItemsSelectionList';

/**
 * The first two are checked, which already meets the limit of two, so the others are dimmed from
 * the start.
 */
const FEW = ['Corrida', 'Caminhada', 'Natação', 'Bike'].map((text, index) => ({ text, checked: index < 2 }));

export default function ItemSelectorGallery() {
  const [zones, setZones] = useState(mockedSimpleItemsSelectionList);
  const [activities, setActivities] = useState(FEW);
  return (
    <>
      <Example name="One of many">
        <View style={styles.room}>
          <BrevanoSimpleItemSelector
            items={zones}
            setItems={setZones}
            selectOnlyOne
            extractKey={({ data }) => data.TZ}
          />
        </View>
      </Example>
      <Example name="Two at most, without sections">
        <View style={styles.room}>
          <BrevanoSimpleItemSelector
            items={activities}
            setItems={setActivities}
            maxSelected={2}
            extractKey={({ text }) => text}
            searchBoxPlaceholder="Pesquisar exercício"
          />
        </View>
      </Example>
    </>
  );
}

/**
 * The list takes its height from its parent through `flex: 1`, so it needs a fixed one around it
 * to scroll in.
 */
const styles = StyleSheet.create({ room: { height: pixelToDP(500) } });
