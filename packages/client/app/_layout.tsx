// First, so that it hears the browser's Back before the router does.
import "../vorodaze/drafts/waysOut";
import "../root/sharedPageCode";
import { connectAppSession } from "../core/session/adminAuthStore";
import { appSession } from "../core/session/transport";
import { PortalRoot } from "../root/PortalRoot";

connectAppSession(appSession);

export default PortalRoot;
