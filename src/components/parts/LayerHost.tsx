import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { createContext, Fragment, type ReactNode, useContext, useId, useLayoutEffect, useState } from 'react';

type Layers = Map<string, ReactNode>;
const HostLayers = createContext<Layers | null>(null);

/** Draws every `Layer` inside it above its other children, however deep the layer's place is. */
export function LayerHost({ children }: { children?: ReactNode }) {
  const [layers] = useState<Layers>(() => observable.map({}, { deep: false }));
  return (
    <HostLayers.Provider value={layers}>
      {children}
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
  return layers ? null : children;
}
