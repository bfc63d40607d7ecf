/*
 * Checks that the first read of a new account starts even though the account before it was left
 * offline.
 */
import { onlineManager, QueryClientProvider, useQuery } from "@tanstack/react-query";
import { act, render, screen } from "@testing-library/react-native";
import { useState } from "react";
import { Text, View } from "react-native";
import { createAppQueryClient } from "../core/cache/appQueryClient";
import { I18nProvider } from "../core/i18n/I18nProvider";
import { ConnectivityProvider } from "./ConnectivityProvider";

globalThis.fetch = async () => Response.json({ status: "ok" });

function Venues() {
  const { data } = useQuery({ queryKey: ["venues"], queryFn: async () => "the venues" });
  return <Text>{data}</Text>;
}

function Account() {
  // Made once for each mount, so a new account begins with an empty cache and cannot show what the
  // last one read.
  const [client] = useState(createAppQueryClient);
  return (
    <QueryClientProvider client={client}>
      <I18nProvider>
        <Venues />
        <ConnectivityProvider>{null}</ConnectivityProvider>
      </I18nProvider>
    </QueryClientProvider>
  );
}

/**
 * Another key unmounts the old account, whose cleanup sets the manager online again before the new
 * one begins to read.
 */
const cabinetOf = (managerId: string) => (
  <View>
    <Account key={managerId} />
  </View>
);

test("an account that signs in before the probe has found the backend again can read", async () => {
  render(cabinetOf("anonymous"));
  await screen.findByText("the venues");
  // The online state is global to the library and outlives the cache. Left at false, it would
  // pause the next account's query, and the text would not appear.
  act(() => onlineManager.setOnline(false));
  screen.rerender(cabinetOf("owner"));
  expect(await screen.findByText("the venues")).toBeTruthy();
});
