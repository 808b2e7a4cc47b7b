// Days and times are those of India's investors, wherever the server runs.
process.env.TZ = 'Asia/Kolkata';
