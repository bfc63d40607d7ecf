/*
 * Gathers the cache keys and the requests for API keys and webhooks, so the components name
 * neither paths nor key parts themselves.
 */
import type {
  NewTillApiKey,
  NewTillWebhook,
  OneTimeSecret,
  TillApiCall,
  TillApiKey,
  TillWebhook,
  TillWebhookDelivery,
} from "../../core/api/ownTill/till";
import { actsOn, reads, readsOne, send, writes } from "../kit/client";
import type { TillSetupContext } from "../kit/context";
import { keysOf } from "../kit/useTillRead";

/**
 * The keys all begin with `summary`, so invalidating that prefix reaches each of them. "webhooks"
 * and "webhook-deliveries" are different parts, so invalidating the list leaves the logs alone.
 */
export function apiKeysOf(ctx: TillSetupContext) {
  const { summary } = keysOf(ctx);
  return {
    keys: [...summary, "api-keys"],
    calls: (keyId: string) => [...summary, "api-calls", keyId],
    webhooks: [...summary, "webhooks"],
    deliveries: (webhookId: string) => [...summary, "webhook-deliveries", webhookId],
  };
}

export const getTillApiKeys = reads<{ keys: TillApiKey[] }>("/api-keys");
export const createTillApiKey = writes<NewTillApiKey, OneTimeSecret>("POST", "/api-keys");
export const revokeTillApiKey = actsOn("POST", "/api-keys/*/revoke", {});
/**
 * The read of one record takes the record's id after the token, as the webhook log's call shows.
 */
export const getTillApiCalls = readsOne<{ calls: TillApiCall[] }>("/api-keys/*/calls");

export const getTillWebhooks = reads<{ webhooks: TillWebhook[] }>("/webhooks");
export const createTillWebhook = writes<NewTillWebhook, OneTimeSecret>("POST", "/webhooks");
export const deleteTillWebhook = actsOn("POST", "/webhooks/*/delete", {});
export const getTillWebhookDeliveries = readsOne<{ deliveries: TillWebhookDelivery[] }>("/webhooks/*/deliveries");
/**
 * Written out because it sends a body with its own `id`. The webhook's id is encoded so that a
 * slash in it can't add a path segment.
 */
export const pingTillWebhook = (placeId: string, token: string, webhookId: string, id: string) =>
  send(placeId, token, "POST", `/webhooks/${encodeURIComponent(webhookId)}/ping`, { id });
