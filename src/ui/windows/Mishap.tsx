import { Component, useEffect, useEffectEvent, useRef, type ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { reportError } from "@/client/phone/crashReports";
import { Button } from "../controls/buttons";
import { colors, space } from "../theme";
import { useInFront } from "../ways/inFront";
import { WindowCard } from "./WindowCard";

/** What is broken now may be whole again with the player's next state. */
const AGAIN_MS = 60_000;

type Props = {
  /** Leads away from what has broken, such as by closing it. */
  leave?: () => void;
  /** For what players can do without: it is just not there, and is drawn anew a little later. */
  silent?: boolean;
  /** Stands beside the words, for those who wait for what has broken. */
  instead?: ReactNode;
  children: ReactNode;
};

/** What throws while it is drawn takes along only what stands in here with it, and the game goes on. */
export class Mishap extends Component<Props> {
  state = { broken: false };
  private later?: ReturnType<typeof setTimeout>;

  static getDerivedStateFromError = () => ({ broken: true });

  componentDidCatch(error: unknown) {
    reportError(error);
    if (this.props.silent) this.later = setTimeout(this.drawAnew, AGAIN_MS);
  }

  componentWillUnmount() {
    clearTimeout(this.later);
  }

  private drawAnew = () => this.setState({ broken: false });

  private goOn = () => {
    this.props.leave?.();
    this.drawAnew();
  };

  render() {
    const { silent, instead, children } = this.props;
    if (!this.state.broken) return children;
    if (silent) return null;
    return (
      <View style={StyleSheet.absoluteFill}>
        <Regret onOk={this.goOn} onReturn={this.drawAnew} />
        {instead}
      </View>
    );
  }
}

type RegretProps = { onOk: () => void; onReturn: () => void };

function Regret({ onOk, onReturn }: RegretProps) {
  const inFront = useInFront();
  const left = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (inFront && left.current) comeBack();
    left.current = !inFront;
  }, [inFront]);
  return (
    <WindowCard title="Something went wrong" onClose={onOk}>
      <View style={s.foot}>
        <Button title="OK" onPress={onOk} />
      </View>
    </WindowCard>
  );
}

const s = StyleSheet.create({ foot: { padding: space.md, backgroundColor: colors.mist } });
