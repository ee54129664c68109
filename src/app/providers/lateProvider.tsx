import {
  type ComponentType,
  type Context,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { type LoadableScreen, loadableScreen } from '@/core/navigation/lazyScreen';
import { useLateComponent } from './lateComponent';

/**
 * A provider of operations and their overlay that the first screen can do without. Once loaded it
 * stands beside the screens, not around them, or they would all have to mount anew; what it provides
 * is handed to them. Calls made before are made then.
 */
export function lateProvider<Service extends object, Name extends string>(
  context: Context<Service>,
  load: () => Promise<Record<Name, ComponentType<PropsWithChildren>>>,
  name: Name,
): ComponentType<PropsWithChildren> {
  const provider = loadableScreen(async () => (await load())[name]);
  return ({ children }) => (
    <LateProvider context={context} provider={provider}>
      {children}
    </LateProvider>
  );
}

type LateProviderProps<Service> = PropsWithChildren<{
  context: Context<Service>;
  provider: LoadableScreen<PropsWithChildren>;
}>;

function LateProvider<Service extends object>(props: LateProviderProps<Service>) {
  const { context: Provider, provider, children } = props;
  const silent = useContext(Provider);
  const [early] = useState(() => earlyCalls(silent));
  const [service, setService] = useState(early.service);
  const RealProvider = useLateComponent(provider);

  const takeOver = (real: Service) => {
    setService(real);
    early.makeOn(real);
  };
  return (
    <Provider value={service}>
      {children}
      {RealProvider && (
        <RealProvider>
          <HandOver context={Provider} onChange={takeOver} />
        </RealProvider>
      )}
    </Provider>
  );
}

type HandOverProps<Service> = { context: Context<Service>; onChange: (service: Service) => void };

function HandOver<Service>({ context, onChange }: HandOverProps<Service>) {
  const service = useContext(context);
  const tell = useEffectEvent(onChange);
  useEffect(() => tell(service), [service]);
  return null;
}

type Operation = (...values: unknown[]) => unknown;

/**
 * Stands in for a service that isn't there yet, and makes the calls it got once the real one is.
 * Whoever still holds it then reaches the real one.
 */
function earlyCalls<Service extends object>(silent: Service) {
  const calls: ((real: Service) => void)[] = [];
  let current: Service | undefined;

  const standIn = ([name, answer]: [string, Operation]) => {
    const operation: Operation = (...values) => {
      const call = (real: Service) => (Reflect.get(real, name) as Operation)(...values);
      if (current) return call(current);
      calls.push(call);
      return answer(...values);
    };
    return [name, operation];
  };

  return {
    service: Object.fromEntries(Object.entries(silent).map(standIn)) as Service,
    makeOn(real: Service) {
      current = real;
      for (const call of calls.splice(0)) call(real);
    },
  };
}
