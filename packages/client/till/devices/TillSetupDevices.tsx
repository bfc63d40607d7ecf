/*
 * Puts the pairing card beside the device list and feeds both from one useDevices call, so a
 * device that pairs appears in both at once.
 */
import type { TabProps } from "../kit/context";
import { Columns, kit, Loaded, Note } from "../kit/kit";
import { DeviceList } from "./DeviceList";
import { PairCard } from "./PairCard";
import { useDevices } from "./useDevices";

export function TillSetupDevices({ ctx }: TabProps) {
  // A new code goes to awaitDevice and a dismissed one to forgetCode; meanwhile waiting tells
  // Loaded that the list is being polled.
  const { read, devices, waiting, pairing, awaitDevice, forgetCode } = useDevices(ctx);
  return (
    <>
      <Note style={kit.readable}>{ctx.c.devices.lead}</Note>
      <Loaded c={ctx.c} read={read} polling={waiting} card>
        {() => (
          <Columns
            wide={ctx.wide}
            asideFirst
            aside={
              <PairCard ctx={ctx} devices={devices} pairing={pairing} onCode={awaitDevice} onAnother={forgetCode} />
            }
          >
            <DeviceList ctx={ctx} devices={devices} />
          </Columns>
        )}
      </Loaded>
    </>
  );
}
