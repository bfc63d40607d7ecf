const { request } = require("node:http");
const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);

// While developing, the bundler is the front: pages and API share one origin, as they do when served.
const sandboxPort = process.env.SANDBOX_PORT;
if (sandboxPort) {
  config.server.enhanceMiddleware = (metro) => (req, res, next) => {
    if (!/^\/(api|health|sandbox)\b/.test(req.url)) return metro(req, res, next);
    const { method, url: path, headers } = req;
    const call = request({ host: "localhost", port: sandboxPort, method, path, headers }, (answer) => {
      res.writeHead(answer.statusCode, answer.headers);
      answer.pipe(res);
    });
    call.on("error", () => res.destroy());
    req.pipe(call);
  };
}

module.exports = config;
