import { serve } from "./serve";

await serve({ port: Number(process.env.PORT || 4100), webRoot: process.env.WEB_ROOT });
