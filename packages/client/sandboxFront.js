const { request } = require("node:http");

/** Hands the API's calls on to the sandbox, and everything else to the bundler. */
exports.sandboxFront = (port) => (metro) => (req, res, next) => {
  // The sandbox sees the address without its dots, so it is judged without them.
  const { pathname, search } = new URL(req.url, "http://localhost");
  if (!/^\/(api|health|sandbox)\b/.test(pathname)) return metro(req, res, next);
  // Its control API plays guests and ends sessions: the phone beside needs the rest only.
  if (/^\/sandbox\b/.test(pathname) && !/^(::1$|(::ffff:)?127\.)/.test(req.socket.remoteAddress)) {
    res.writeHead(403);
    return res.end();
  }
  const { method, headers } = req;
  const call = request({ host: "localhost", port, method, path: pathname + search, headers }, (answer) => {
    res.writeHead(answer.statusCode, answer.headers);
    answer.pipe(res);
  });
  // A browser repeats a call by itself when its connection just closes; an unreadable answer ends it, as a real loss does.
  call.on("error", () => res.socket.end("no answer\r\n\r\n"));
  req.pipe(call);
};
