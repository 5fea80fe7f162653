import { Fragment, type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MovingView } from 'shell/MovingView';
import { PassingShield } from 'shell/PassingShield';
import { HIDDEN, INERT } from '../../hidden';
import { useKeptFocus } from './keptFocus';
import { FADE_IN, useMotion } from './motion';

type Motion = 'slide' | 'rise' | 'peek';

interface Props<Item> {
  items: Item[];
  motion: Motion;
  children: (item: Item) => ReactNode;
}

interface Drawn<Item> {
  items: Item[];
  leaving?: Item;
  enteringId?: string;
  /** Of items that replaced another: the card that they took over. */
  inherited: Record<string, string>;
}

const last = <Item,>(items: Item[]): Item | undefined => items[items.length - 1];

/**
 * Draws items on top of each other. One that is put on top moves in, one that is taken off moves out; one that replaces
 * another appears on its card, even while that moves. Covered items stay as they are, unseen and untouchable.
 */
export function Pile<Item extends { id: string }>({ items, motion, children }: Props<Item>) {
  const [drawn, setDrawn] = useState<Drawn<Item>>({ items, inherited: {} });
  const { inherited } = drawn;
  const cardOf = ({ id }: Item) => inherited[id] ?? id;

  if (drawn.items !== items) {
    const isIn = (list: Item[], item: Item | undefined) => !item || list.some(({ id }) => id === item.id);
    const before = last(drawn.items);
    const top = last(items);
    const isSwap = !isIn(items, before) && !isIn(drawn.items, top);
    if (before?.id === top?.id) setDrawn({ ...drawn, items });
    else if (isSwap && before && top) setDrawn({ items, inherited: { ...inherited, [top.id]: cardOf(before) } });
    else if (isIn(items, before)) setDrawn({ items, inherited, enteringId: top?.id });
    else setDrawn({ items, inherited, leaving: before });
  }

  const top = last(items);
  const { leaving, enteringId } = drawn;
  return [...items, ...(leaving ? [leaving] : [])].map((item) => (
    <Card
      key={cardOf(item)}
      motion={motion}
      phase={item === leaving ? 'leaving' : item === top ? 'front' : 'covered'}
      isEntering={item.id === enteringId}
      onLeft={() => setDrawn((current) => ({ ...current, leaving: undefined }))}
    >
      <Fragment key={item.id}>
        {/* A view of its own on phones, too: there, what has a `zIndex` in it would lie above the shields. */}
        <View
          style={[StyleSheet.absoluteFill, item.id in inherited && FADE_IN]}
          pointerEvents="box-none"
          collapsable={false}
        >
          {children(item)}
        </View>
        {item.id in inherited && motion !== 'peek' && <PassingShield />}
      </Fragment>
    </Card>
  ));
}

interface CardProps {
  motion: Motion;
  phase: 'front' | 'covered' | 'leaving';
  isEntering: boolean;
  onLeft: () => void;
  children: ReactNode;
}

function Card({ motion, phase, isEntering, onLeft, children }: CardProps) {
  const { width, height } = useWindowDimensions();
  const away = { slide: width, rise: height, peek: 160 }[motion];
  const offset = { front: 0, covered: motion === 'slide' ? -away / 4 : 0, leaving: away }[phase];
  const [settledPhase, setSettledPhase] = useState(isEntering ? undefined : phase);
  const { ref, style } = useMotion(motion === 'slide' ? 'x' : 'y', isEntering ? away : offset, offset, phase, () => {
    setSettledPhase(phase);
    if (phase === 'leaving') onLeft();
  });
  useKeptFocus(ref, phase === 'front');
  const isSettled = settledPhase === phase;

  return (
    <MovingView
      ref={ref}
      style={[
        StyleSheet.absoluteFill,
        motion !== 'peek' && styles.paper,
        motion === 'slide' && styles.edge,
        style,
        isSettled && phase === 'covered' && HIDDEN,
      ]}
      pointerEvents="box-none"
      {...(phase !== 'front' && INERT)}
    >
      {children}
      {/* Takes the second tap of a hasty finger. Switching the card's touches off wouldn't: a view inside can undo that. */}
      {!isSettled && motion !== 'peek' && <View style={StyleSheet.absoluteFill} collapsable={false} />}
    </MovingView>
  );
}

const styles = StyleSheet.create({
  paper: { backgroundColor: 'white' },
  edge: { boxShadow: '0 0 24px rgba(0, 0, 0, 0.12)' },
});
