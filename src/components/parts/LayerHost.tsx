import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { createContext, Fragment, type ReactNode, useContext, useId, useLayoutEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Layers = Map<string, ReactNode>;
const newLayers = (): Layers => observable.map({}, { deep: false });
const HostLayers = createContext<Layers | null>(null);

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * While a layer covers it, screen readers pass it over. Phones must make a view of it from the start: to make one only
 * then, they take all within it out of the window, a live camera too.
 */
const Below = observer(function Below({ layers, style, children }: Props & { layers: Layers }) {
  return (
    <View collapsable={false} aria-hidden={layers.size > 0} style={[{ flex: 1 }, style]}>
      {children}
    </View>
  );
});

/** The layers above the whole app, which draws them itself, in an order of its own. */
const aboveAll = newLayers();
export const AboveAll = ({ children }: Props) => <HostLayers.Provider value={aboveAll}>{children}</HostLayers.Provider>;
export const BelowAll = (props: Props) => <Below layers={aboveAll} {...props} />;

/** Draws every `Layer` inside it above its other children, however deep the layer's place is. */
export function LayerHost({ style, children }: Props) {
  const [layers] = useState(newLayers);
  return (
    <HostLayers.Provider value={layers}>
      <Below layers={layers} style={style}>
        {children}
      </Below>
      <ShownLayers layers={layers} />
    </HostLayers.Provider>
  );
}

const ShownLayers = observer(function ShownLayers({ layers }: { layers: Layers }) {
  return [...layers].map(([id, content]) => <Fragment key={id}>{content}</Fragment>);
});

/** Without a host it stays where it is. Contexts between host and layer don't reach its children. */
export function Layer({ children }: { children: ReactNode }) {
  const layers = useContext(HostLayers);
  const id = useId();
  useLayoutEffect(() => {
    runInAction(() => layers?.set(id, children));
  }, [layers, id, children]);
  useLayoutEffect(() => () => runInAction(() => void layers?.delete(id)), [layers, id]);
  return layers && layers !== aboveAll ? null : children;
}
